export * from './gonggaoUI'
export * from './NoticeUI'
export * from './WeChat1UI'
export * from './WeChatUI'
