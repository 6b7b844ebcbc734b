/*
 * Closes a topic's page with links to articles and to other topics. The articles come with the
 * topic, while the other topics fall back on the general list when the topic names none of its
 * own. A part without entries is left out together with its title.
 */
import { JLPT_LEVEL_LABELS } from '@wendle/common';
import type { TopicDetail } from '@wendle/common/contract';
import { router } from 'expo-router';
import { View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { ListRow } from '@/components/shared/list/list-row';
import { Badge } from '@/components/shared/status/badge';
import { useT } from '@/i18n';
import { openTopic } from '../open-topic';
import { useTopicList } from '../topic-queries';
import { TopicSectionTitle } from './topic-prose';

/**
 * Limits the articles and the topics taken from the general list. Related topics that the topic
 * names itself are all shown.
 */
const SHOWN = 4;

/** Where a topic leads on to. */
export function Footer({ detail }: { detail: TopicDetail }) {
  const texts = useT().vocabularyTopics.detail;
  // Until the list has loaded it counts as empty, so the fallback simply has nothing to show yet.
  const { data: all = [] } = useTopicList();
  const { slug, relatedArticles, relatedTopics } = detail;
  // The topic itself is removed before the cut, so it can't use up a place: if it is second in a
  // list of ten, the first, third, fourth and fifth are shown.
  const topics =
    relatedTopics.length > 0 ? relatedTopics : all.filter((topic) => topic.slug !== slug).slice(0, SHOWN);
  return (
    <View className="gap-7">
      {relatedArticles.length > 0 && (
        <View>
          <TopicSectionTitle title={texts.relatedArticles} />
          <GroupedList>
            {relatedArticles.slice(0, SHOWN).map((article) => (
              <ListRow
                key={article.slug}
                role="link"
                title={article.titleJa}
                titleLang="ja"
                titleLines={1}
                detail={article.titlePrimary}
                detailLines={1}
                trailing={<Badge label={JLPT_LEVEL_LABELS[article.jlptLevel]} tone="success" />}
                onPress={() => router.push({ pathname: '/article/[id]', params: { id: article.slug } })}
              />
            ))}
          </GroupedList>
        </View>
      )}
      {topics.length > 0 && (
        <View>
          <TopicSectionTitle title={texts.moreTopics} />
          <View className="flex-row flex-wrap gap-2">
            {topics.map(({ slug: other, nameJa, name }) => (
              <Chip
                key={other}
                label={`${nameJa} ${name}`.trim()}
                japanese={nameJa}
                onPress={() => openTopic(other)}
              />
            ))}
          </View>
        </View>
      )}
    </View>
  );
}
