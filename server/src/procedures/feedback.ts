import { forUsers } from './implement';

export const feedback = {
  create: forUsers.app.feedback.create.handler(async ({ input, context: { database, caller } }) => {
    await database
      .insertInto('feedback')
      .values({ userId: caller.id, feedback: JSON.stringify(input), createdAt: new Date().toISOString() })
      .execute();
    return {};
  }),
};
