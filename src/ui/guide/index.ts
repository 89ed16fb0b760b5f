export * from './GuideUI'
export * from './PlotUI'
