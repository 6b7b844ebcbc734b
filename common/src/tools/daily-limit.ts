/** How often an account may use each tool that makes something, a day. */
export const AI_TOOL_DAILY_LIMIT = 10;
