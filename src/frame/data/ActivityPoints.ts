/** What today's and this week's tasks have earned. */
export const ActivityPoints = { active: 0, weekActive: 0 }
