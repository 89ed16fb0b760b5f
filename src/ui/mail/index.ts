export * from './MailDetailUI'
export * from './MailUI'
