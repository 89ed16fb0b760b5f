/** Sound files: WAV for effects, MP3 for music. */
import { createMp3Encoder } from 'wasm-media-encoders'
import { rate, type Wave } from './wave'

/** A mono WAV file of 16 bits at half the rate: effects have little above 10 kHz. */
export function wav(wave: Wave): Buffer {
  const length = wave.length >> 1,
    file = Buffer.alloc(44 + length * 2)
  file.write('RIFF    WAVEfmt ')
  file.write('data', 36)
  for (const [at, value] of [
    [4, 36 + length * 2],
    [16, 16],
    [24, rate / 2],
    [28, rate],
    [40, length * 2],
  ])
    file.writeUInt32LE(value, at)
  for (const [at, value] of [
    [20, 1],
    [22, 1],
    [32, 2],
    [34, 16],
  ])
    file.writeUInt16LE(value, at)
  for (let i = 0; i < length; i++) {
    let x = 0.5 * wave[2 * i]
    for (const [n, share] of half) x += share * ((wave[2 * i - n] ?? 0) + (wave[2 * i + n] ?? 0))
    file.writeInt16LE(Math.round(x * 32767), 44 + i * 2)
  }
  return file
}
/** What the neighbours of a sample add, so that nothing above the new limit is left. */
const half = Array.from({ length: 16 }, (_, i) => {
  const n = 2 * i + 1
  return [n, (Math.sin((Math.PI * n) / 2) / Math.PI / n) * Math.cos((Math.PI * n) / 64) ** 2]
})

const frame = 1152,
  lead = 2 * frame,
  encoderDelay = 576
/**
 * A joint stereo MP3 of a loop. The encoder hears the loop's end before its beginning and its beginning after its end,
 * and a header tells players how much of that to leave out, so that the file joins itself without a gap.
 */
export async function mp3(left: Wave, right: Wave): Promise<Buffer> {
  const encoder = await createMp3Encoder(),
    length = left.length
  const round = (side: Wave) => Float32Array.from({ length: length + 2 * lead }, (_, i) => side[(i - lead + length) % length])
  encoder.configure({ sampleRate: rate, channels: 2, vbrQuality: 7.5, outputSampleRate: rate })
  const music = Buffer.concat([Buffer.from(encoder.encode([round(left), round(right)])), Buffer.from(encoder.finalize())])
  const frames = count(music),
    skip = encoderDelay + lead,
    rest = frames * frame - skip - length
  return Buffer.concat([header(frames, music.length, skip, rest), music])
}

const bitrates = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320]
function count(music: Buffer): number {
  let frames = 0
  for (let at = 0; at < music.length; frames++)
    at += Math.floor((144000 * bitrates[music[at + 2] >> 4]) / rate) + ((music[at + 2] >> 1) & 1)
  return frames
}

/** A silent first frame that tells the number of frames and the samples to leave out at either end. */
function header(frames: number, bytes: number, skip: number, rest: number): Buffer {
  const file = Buffer.alloc(Math.floor((144000 * 64) / rate))
  file.writeUInt32BE(0xfffb5064) // MPEG 1 layer 3, 64 kbit/s, 44.1 kHz, joint stereo
  file.write('Xing', 36)
  file.writeUInt32BE(15, 40) // all four follow: frames, bytes, a table of positions, quality
  file.writeUInt32BE(frames, 44)
  file.writeUInt32BE(bytes + file.length, 48)
  for (let i = 0; i < 100; i++) file[52 + i] = i * 2.56
  file.write('LAME3.100', 156)
  file.writeUIntBE(skip * 4096 + rest, 177, 3)
  return file
}
