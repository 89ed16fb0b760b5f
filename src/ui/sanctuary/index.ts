export * from './SanctuaryPreviewUI'
