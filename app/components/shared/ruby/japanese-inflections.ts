import type { JapaneseToken } from '@wendle/common';

export const JAPANESE_INFLECTIONS = [
  'polite',
  'past',
  'negative',
  'volitional',
  'conjecture',
  'desire',
  'passive',
  'causative',
  'te',
  'progressive',
  'completion',
  'preparation',
  'attempt',
  'giving',
  'conditional',
  'imperative',
  'continuative',
] as const;

export type JapaneseInflection = (typeof JAPANESE_INFLECTIONS)[number];

/** What the tokens after a word's head add to it; for a lone head, the form that it stands in. */
export function describeJapaneseInflection(tokens: readonly JapaneseToken[]): JapaneseInflection[] {
  const [head, ...attached] = tokens;
  if (!head) return [];
  const labels =
    attached.length > 0
      ? attached.flatMap((token, index) => attachedLabels(token, attached[index - 1]))
      : headLabels(head);
  return labels.filter((label, index) => label !== labels[index - 1]);
}

export function isFunctionWordPos(pos: string): boolean {
  return pos === '助詞' || pos === '助動詞';
}

const AUXILIARIES = new Map<string, JapaneseInflection>([
  ['ます', 'polite'],
  ['です', 'polite'],
  ['た', 'past'],
  ['だ', 'past'],
  ['ない', 'negative'],
  ['ぬ', 'negative'],
  ['ん', 'negative'],
  ['う', 'volitional'],
  ['よう', 'volitional'],
  ['まい', 'volitional'],
  ['たい', 'desire'],
  ['たがる', 'desire'],
  ['れる', 'passive'],
  ['られる', 'passive'],
  ['せる', 'causative'],
  ['させる', 'causative'],
]);

const SUBSIDIARY_VERBS = new Map<string, JapaneseInflection>([
  ['いる', 'progressive'],
  ['てる', 'progressive'],
  ['でる', 'progressive'],
  ['しまう', 'completion'],
  ['ちゃう', 'completion'],
  ['じゃう', 'completion'],
  ['おく', 'preparation'],
  ['とく', 'preparation'],
  ['どく', 'preparation'],
  ['みる', 'attempt'],
  ['あげる', 'giving'],
  ['くれる', 'giving'],
  ['もらう', 'giving'],
]);

function attachedLabels(
  { pos, posDetail, lemma, conjugationType, conjugationForm }: JapaneseToken,
  before: JapaneseToken | undefined,
): JapaneseInflection[] {
  if (pos === '助詞') return ['te'];
  if (pos !== '助動詞') {
    const labels = posDetail[0] === '接尾' ? AUXILIARIES : SUBSIDIARY_VERBS;
    return present(labels.get(lemma));
  }
  // でしょう and だろう suppose something, and want nothing.
  if (lemma === 'う' && /^(?:です|だ)$/.test(before?.lemma ?? '')) return ['conjecture'];
  // 食べてます is short for 食べています.
  if (lemma === 'ます' && before?.pos === '助詞') return ['progressive', 'polite'];
  // The copula is だ too, and adds nothing.
  const isCopula = lemma === 'だ' && conjugationType !== '特殊・タ';
  return present(
    isCopula ? undefined : AUXILIARIES.get(lemma),
    conjugationForm?.startsWith('仮定') && 'conditional',
  );
}

function headLabels({ pos, conjugationForm = '' }: JapaneseToken) {
  return present(
    conjugationForm.startsWith('仮定') && 'conditional',
    conjugationForm.startsWith('命令') && 'imperative',
    // でし of でした is no stem that takes ます.
    pos === '動詞' && conjugationForm === '連用形' && 'continuative',
  );
}

function present(...labels: (JapaneseInflection | false | undefined)[]): JapaneseInflection[] {
  return labels.filter((label) => label !== undefined && label !== false);
}
