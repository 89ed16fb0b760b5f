import { type Bodies, type Body, type DecodedBodies, ItemType, type Rune, type RuneRecord } from '../protocol'
import { single } from './single'

/** Turns the runes of the server into those of the client. */
export class RuneDecoder {
  /** The bag's runes, as the rune store takes them to begin with. */
  decode(body: Bodies['3.51']): Body<'3.51'> {
    return body.data.map(RuneDecoder.RunePO)
  }

  static RunePO(record: RuneRecord): Rune {
    return { ...record, type: ItemType.RUNE }
  }
}

/** New runes. */
export class RuneListDecoder {
  decode(body: Bodies['3.52']): Body<'3.52'> {
    return { list: body.list.map(RuneDecoder.RunePO) }
  }
}

/** The messages whose bodies are decoded before their handlers see them. */
export class MsgDecoders {
  static readonly getIns = single(() => new MsgDecoders())
  private readonly decoders: { [I in keyof DecodedBodies]: new () => { decode(body: Bodies[I]): Body<I> } } = {
    '3.51': RuneDecoder,
    '3.52': RuneListDecoder,
  }

  getDecodeData(id: string, body: unknown): unknown {
    const Decoder = Object.hasOwn(this.decoders, id) && this.decoders[id as keyof DecodedBodies]
    return Decoder ? new Decoder().decode(body as never) : body
  }
}
