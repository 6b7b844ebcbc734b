export const VOICE_GENDERS = ['female', 'male'] as const;

/** Youngest first: a voice's age counts by its position here. */
export const VOICE_AGES = ['child', 'youth', 'adult', 'senior'] as const;

/** The models of the speech service; a voice belongs to one of them. */
export const DOUBAO_TTS_RESOURCE_IDS = ['seed-tts-2.0', 'seed-tts-1.0'] as const;

export interface JapaneseVoice {
  readonly speakerId: string;
  readonly name: string;
  readonly gender: (typeof VOICE_GENDERS)[number];
  readonly age: (typeof VOICE_AGES)[number];
  readonly resourceId: (typeof DOUBAO_TTS_RESOURCE_IDS)[number];
  readonly description: string;
  readonly status: 'active' | 'candidate';
  /** It can narrate articles. */
  readonly reader: boolean;
  /** It can take a part in dialogue articles. */
  readonly dialogue: boolean;
  /** "audio": the service learns the voice from its preview clip. */
  readonly seedAudioReference?: 'audio';
}

const CATALOG = [
  {
    speakerId: 'ja_female_bv522_uranus_bigtts',
    name: 'Hana',
    gender: 'female',
    age: 'adult',
    resourceId: 'seed-tts-2.0',
    description: 'Clear, friendly standard Japanese, ideal for study',
    status: 'active',
    reader: true,
    dialogue: true,
  },
  {
    speakerId: 'ja_male_bv524_uranus_bigtts',
    name: 'Ken',
    gender: 'male',
    age: 'adult',
    resourceId: 'seed-tts-2.0',
    description: 'Natural, steady male voice for everyday Japanese',
    status: 'active',
    reader: true,
    dialogue: true,
  },
  {
    speakerId: 'ja_female_bv024_uranus_bigtts',
    name: 'Bonnie',
    gender: 'female',
    age: 'adult',
    resourceId: 'seed-tts-2.0',
    description: 'Bright teacher-like delivery with careful pacing',
    status: 'active',
    reader: true,
    dialogue: true,
  },
  {
    speakerId: 'ja_male_yusuke_uranus_bigtts',
    name: 'Yusuke',
    gender: 'male',
    age: 'adult',
    resourceId: 'seed-tts-2.0',
    description: 'Calm storyteller voice for longer readings',
    status: 'active',
    reader: true,
    dialogue: true,
    seedAudioReference: 'audio',
  },
  {
    speakerId: 'ja_female_minimi_uranus_bigtts',
    name: 'Minimi',
    gender: 'female',
    age: 'youth',
    resourceId: 'seed-tts-2.0',
    description: 'Soft, warm voice with a relaxed rhythm',
    status: 'active',
    reader: true,
    dialogue: true,
  },
  {
    speakerId: 'ja_female_bv520_uranus_bigtts',
    name: 'Poppy',
    gender: 'female',
    age: 'youth',
    resourceId: 'seed-tts-2.0',
    description: 'Lively, expressive voice for dialogue and stories',
    status: 'active',
    reader: true,
    dialogue: true,
  },
  {
    speakerId: 'multi_male_wanqudashu_moon_bigtts',
    name: 'ひろし',
    gender: 'male',
    age: 'adult',
    resourceId: 'seed-tts-1.0',
    description: 'Mature male voice with an unhurried pace',
    status: 'active',
    reader: true,
    dialogue: false,
  },
  {
    speakerId: 'multi_male_jingqiangkanye_moon_bigtts',
    name: 'かずね',
    gender: 'male',
    age: 'adult',
    resourceId: 'seed-tts-1.0',
    description: 'Expressive male voice with a lively rise and fall',
    status: 'active',
    reader: true,
    dialogue: false,
  },
  {
    speakerId: 'multi_male_xudong_conversation_wvae_bigtts',
    name: 'まさお',
    gender: 'male',
    age: 'adult',
    resourceId: 'seed-tts-1.0',
    description: 'Low, conversational male voice',
    status: 'active',
    reader: true,
    dialogue: false,
  },
  {
    speakerId: 'multi_zh_male_youyoujunzi_moon_bigtts',
    name: 'ひかる',
    gender: 'male',
    age: 'adult',
    resourceId: 'seed-tts-1.0',
    description: 'Deep, calm male voice',
    status: 'active',
    reader: true,
    dialogue: false,
  },
  {
    speakerId: 'multi_female_shuangkuaisisi_moon_bigtts',
    name: 'はるこ',
    gender: 'female',
    age: 'adult',
    resourceId: 'seed-tts-1.0',
    description: 'Bright female voice with a brisk pace',
    status: 'active',
    reader: true,
    dialogue: false,
  },
  {
    speakerId: 'multi_female_gaolengyujie_moon_bigtts',
    name: 'あけみ',
    gender: 'female',
    age: 'adult',
    resourceId: 'seed-tts-1.0',
    description: 'Composed female voice with a measured pace',
    status: 'active',
    reader: true,
    dialogue: false,
  },
  {
    speakerId: 'multi_female_maomao_conversation_wvae_bigtts',
    name: 'つき',
    gender: 'female',
    age: 'adult',
    resourceId: 'seed-tts-1.0',
    description: 'Even, conversational female voice',
    status: 'active',
    reader: true,
    dialogue: false,
  },
  {
    speakerId: 'multi_female_sophie_conversation_wvae_bigtts',
    name: 'さとみ',
    gender: 'female',
    age: 'adult',
    resourceId: 'seed-tts-1.0',
    description: 'Low, even female voice',
    status: 'active',
    reader: true,
    dialogue: false,
  },
  {
    speakerId: 'ja_female_shirou_uranus_bigtts',
    name: 'シロウ',
    gender: 'female',
    age: 'youth',
    resourceId: 'seed-tts-2.0',
    description: 'High, bright young female voice',
    status: 'active',
    reader: true,
    dialogue: true,
  },
  {
    speakerId: 'ja_female_bv521_uranus_bigtts',
    name: 'アオイ',
    gender: 'female',
    age: 'child',
    resourceId: 'seed-tts-2.0',
    description: "A young girl's voice with a gentle pace",
    status: 'active',
    reader: true,
    dialogue: true,
  },
  {
    speakerId: 'ja_female_bv523_uranus_bigtts',
    name: 'リリー',
    gender: 'male',
    age: 'child',
    resourceId: 'seed-tts-2.0',
    description: "A young boy's voice with a slow pace",
    status: 'active',
    reader: true,
    dialogue: true,
  },
] as const satisfies readonly JapaneseVoice[];

export type ArticleAudioSpeakerId = (typeof CATALOG)[number]['speakerId'];

export const JAPANESE_VOICE_CATALOG: readonly (JapaneseVoice & {
  readonly speakerId: ArticleAudioSpeakerId;
})[] = CATALOG;

/** The voices that a learner can choose for narration. */
export const ARTICLE_AUDIO_SPEAKER_IDS: readonly ArticleAudioSpeakerId[] = JAPANESE_VOICE_CATALOG.filter(
  (voice) => voice.status === 'active' && voice.reader,
).map((voice) => voice.speakerId);

export const DEFAULT_ARTICLE_AUDIO_SPEAKER_ID: ArticleAudioSpeakerId = 'ja_female_bv522_uranus_bigtts';
