import type { ArticleAudioSpeakerId } from '@wendle/common';
import { answerOrders } from '../threads/answer-orders';
import type { Utterance } from './utterance';
import { encodeMp3 } from './voice/mp3';
import { record } from './voice/recording';
import { SPEAKERS } from './voice/speakers';
import { readVoices } from './voice/voice-files';

export interface SpeechOrder {
  utterance: Utterance;
  speakerId: ArticleAudioSpeakerId;
}

const voices = readVoices();

answerOrders(
  async ({ utterance, speakerId }: SpeechOrder): Promise<Uint8Array> =>
    encodeMp3(record(await voices, utterance, SPEAKERS[speakerId])),
);
