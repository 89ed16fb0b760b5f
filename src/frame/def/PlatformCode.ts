/** Where the client is played: for development, or at the publisher's. */
export const PlatformCode = {
  DEVELOP: 'develop',
  MORLAN: 'morlan',
} as const
