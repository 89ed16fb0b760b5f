export * from './ArtifactUI'
export * from './popups'
