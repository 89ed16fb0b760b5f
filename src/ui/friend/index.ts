export * from './FriendAddUI'
export * from './FriendDataUI'
export * from './FriendReportUI'
export * from './FriendUI'
