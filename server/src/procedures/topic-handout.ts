import { ORPCError } from '@orpc/server';
import { composeHandout } from '../handouts/compose-handout';
import { HANDOUT_PATH } from '../handouts/handouts';
import { forMembers } from './implement';
import { findTopic, toLanguage } from './vocabulary-topics';

export const topicHandout = {
  render: forMembers.app.mobile.topicHandout.render.handler(
    async ({ input, context: { caller, handouts, wordPictures, topics } }) => {
      const { slug, language, secondLanguage, ...options } = input;
      const topic = findTopic({ topics }, slug);
      const languages = [...new Set([toLanguage(language), toLanguage(secondLanguage ?? language)])];
      const handout = composeHandout(topic, { ...options, languages }, wordPictures);
      if (!handout) throw new ORPCError('BAD_REQUEST', { message: 'The topic has none of these words' });
      const made = await handouts.make(caller.id, handout);
      if (!made) throw new ORPCError('TOO_MANY_REQUESTS', { message: 'TOPIC_HANDOUT_DAILY_LIMIT' });
      const kind = input.version === 'student' ? 'student' : 'handout';
      const fileName = `wendle-${topic.source.slug}-${kind}.pdf`;
      return {
        fileName,
        path: `${HANDOUT_PATH}/${made.id}/${fileName}`,
        remainingToday: made.remainingToday,
      };
    },
  ),
};
