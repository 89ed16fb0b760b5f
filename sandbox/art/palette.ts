/** The fonts and colours of the game: an old landscape scroll in mineral blue and green, with lacquer, paper and gold. */
export const bodyFont = 'LXGW WenKai'
export const titleFont = 'Ma Shan Zheng'

export const ink = '#33242a'
export const paper = { light: '#fbf3df', base: '#f3e4c4', deep: '#e2c897', edge: '#b98f55' }
export const gold = { light: '#fff1bd', base: '#eebf5b', deep: '#b97a26', dark: '#7a4a18' }
export const lacquer = { light: '#d95b42', base: '#ac3429', deep: '#7c1f20', dark: '#4c1518' }
export const jade = { light: '#a8dcc0', base: '#58a68f', deep: '#2c7069', dark: '#1b4549' }
export const azure = { light: '#a9dbe3', base: '#3f94ad', deep: '#23617f', dark: '#183d58' }
export const wood = { light: '#a8744a', base: '#7b4b30', deep: '#54301f', dark: '#361d15' }
export const text = { body: '#785d41', dark: '#683f12', accent: '#a24a0a', short: '#db1b0d', enough: '#398f00', light: '#fffdf1' }

/** By quality 0 to 5: white, green, blue, purple, orange, red. */
export const quality = [
  { name: '白', text: '#7e7361', light: '#fdf3dd', base: '#d6c29b', deep: '#a0855a' },
  { name: '绿', text: '#33852f', light: '#cdeaa6', base: '#6cb04c', deep: '#33752f' },
  { name: '蓝', text: '#2c6ca7', light: '#bfe6f6', base: '#4f9fd6', deep: '#27608f' },
  { name: '紫', text: '#873aa7', light: '#ecc9f7', base: '#a765ca', deep: '#6b3489' },
  { name: '橙', text: '#cd6213', light: '#ffe2a0', base: '#f0962f', deep: '#a8520f' },
  { name: '红', text: '#aa2b0d', light: '#ffc2a3', base: '#dd4a33', deep: '#8d1f17' },
]

const channels = (c: string) => [1, 3, 5].map(i => parseInt(c.slice(i, i + 2), 16))
/** The colour at share t of the way from a to b. */
export const mix = (a: string, b: string, t: number) => {
  const from = channels(a),
    to = channels(b)
  return (
    '#' +
    from
      .map((v, i) =>
        Math.round(v + (to[i] - v) * t)
          .toString(16)
          .padStart(2, '0'),
      )
      .join('')
  )
}
/** Shadows lean to violet and lights to warm paper: this keeps all colours of a picture related. */
export const shade = (c: string, t = 0.3) => mix(c, '#2b1230', t)
export const tint = (c: string, t = 0.3) => mix(c, '#fff4d6', t)
export const alpha = (c: string, t: number) =>
  c +
  Math.round(t * 255)
    .toString(16)
    .padStart(2, '0')
