import type { ArticleAudioSpeakerId } from '@wendle/common';

/** Who speaks: a voice, and how it is changed. */
export interface Speaker {
  voice: VoiceName;
  /** 1 is the voice's own speed, 2 is twice as fast. */
  speed: number;
  /** The middle of the melody, in hertz. */
  pitch: number;
  /** How far the melody rises and falls; 1 is as far as in calm reading. */
  liveliness: number;
  /** The size of the mouth: above 1 for one smaller than the voice's own, below 1 for a larger one. */
  tone: number;
}

/** A woman's and a man's. */
export type VoiceName = 'mei' | 'm001';

export const SPEAKERS: Record<ArticleAudioSpeakerId, Speaker> = {
  ja_female_bv522_uranus_bigtts: { voice: 'mei', speed: 0.88, pitch: 235, liveliness: 1, tone: 0.95 },
  ja_male_bv524_uranus_bigtts: { voice: 'm001', speed: 0.88, pitch: 118, liveliness: 1, tone: 1 },
  ja_female_bv024_uranus_bigtts: { voice: 'mei', speed: 0.82, pitch: 255, liveliness: 1.1, tone: 0.97 },
  ja_male_yusuke_uranus_bigtts: { voice: 'm001', speed: 0.83, pitch: 106, liveliness: 0.9, tone: 0.97 },
  ja_female_minimi_uranus_bigtts: { voice: 'mei', speed: 0.83, pitch: 250, liveliness: 0.8, tone: 1 },
  ja_female_bv520_uranus_bigtts: { voice: 'mei', speed: 0.96, pitch: 275, liveliness: 1.3, tone: 1.01 },
  multi_male_wanqudashu_moon_bigtts: { voice: 'm001', speed: 0.79, pitch: 100, liveliness: 1, tone: 0.94 },
  multi_male_jingqiangkanye_moon_bigtts: {
    voice: 'm001',
    speed: 0.94,
    pitch: 132,
    liveliness: 1.3,
    tone: 1.02,
  },
  multi_male_xudong_conversation_wvae_bigtts: {
    voice: 'm001',
    speed: 0.9,
    pitch: 95,
    liveliness: 0.9,
    tone: 0.93,
  },
  multi_zh_male_youyoujunzi_moon_bigtts: {
    voice: 'm001',
    speed: 0.83,
    pitch: 90,
    liveliness: 0.75,
    tone: 0.96,
  },
  multi_female_shuangkuaisisi_moon_bigtts: {
    voice: 'mei',
    speed: 0.98,
    pitch: 250,
    liveliness: 1.1,
    tone: 0.94,
  },
  multi_female_gaolengyujie_moon_bigtts: {
    voice: 'mei',
    speed: 0.84,
    pitch: 215,
    liveliness: 0.85,
    tone: 0.92,
  },
  multi_female_maomao_conversation_wvae_bigtts: {
    voice: 'mei',
    speed: 0.9,
    pitch: 225,
    liveliness: 0.7,
    tone: 0.97,
  },
  multi_female_sophie_conversation_wvae_bigtts: {
    voice: 'mei',
    speed: 0.88,
    pitch: 198,
    liveliness: 0.75,
    tone: 0.9,
  },
  ja_female_shirou_uranus_bigtts: { voice: 'mei', speed: 0.9, pitch: 300, liveliness: 1.1, tone: 1.05 },
  ja_female_bv521_uranus_bigtts: { voice: 'mei', speed: 0.82, pitch: 325, liveliness: 1, tone: 1.15 },
  ja_female_bv523_uranus_bigtts: { voice: 'm001', speed: 0.78, pitch: 270, liveliness: 1, tone: 1.28 },
};
