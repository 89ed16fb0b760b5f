declare module 'wawoff2' {
  export function decompress(font: Uint8Array): Promise<Uint8Array>
}
/** The package's own entry can't be imported by Node. */
declare module 'maxrects-packer/dist/maxrects-packer.mjs' {
  export * from 'maxrects-packer'
}
declare module 'subset-font' {
  export default function subset(font: Uint8Array, characters: string, options: { targetFormat: 'woff2' }): Promise<Buffer>
}
