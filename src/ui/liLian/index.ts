export * from './LiLianUI'
