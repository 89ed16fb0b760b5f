/** Gift codes. What one brings comes as a reward, and why not as a notice. */
export const GiftCodeMsg = { SUBMIT_CODE_REQ: '2000.1' } as const satisfies Record<string, keyof GiftCodeBodies>

export interface GiftCodeBodies {
  '2000.1': { code: string }
}
