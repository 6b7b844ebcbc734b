/*
 * Holds the texts that ask a reader to sign in before hearing an article or opening a word, in
 * English and five translations. The English object sets the shape and the others are typed from
 * it, so a key added, renamed or removed there has to change in all six before the code compiles.
 */
import type { MessagesLike } from '../message-tree';

/**
 * Left without an annotation, since its inferred type is the measure for the rest. `audio` has no
 * `signIn` label, so a translation that adds one there is refused.
 */
export const accessLimitsEn = {
  audio: {
    signInTitle: 'Sign in to listen',
    signInDetail: 'Article audio is free with an account.',
  },
  word: {
    signInTitle: 'Sign in to see this word',
    signInDetail: 'Meanings, examples and audio are free with an account.',
    signIn: 'Sign in',
  },
};

/**
 * The annotation turns a forgotten leaf into a compile error; without it `mergeMessages` would
 * quietly show the English text.
 */
export const accessLimitsZh: MessagesLike<typeof accessLimitsEn> = {
  audio: {
    signInTitle: '登录后收听',
    signInDetail: '注册免费，登录后就能听文章朗读。',
  },
  word: {
    signInTitle: '登录后查看这个词',
    signInDetail: '注册免费，登录后就能看释义、例句，听发音。',
    signIn: '登录',
  },
};

export const accessLimitsZhHant: MessagesLike<typeof accessLimitsEn> = {
  audio: {
    signInTitle: '登入後收聽',
    signInDetail: '免費註冊，登入後就能收聽文章朗讀。',
  },
  word: {
    signInTitle: '登入後查看這個詞',
    signInDetail: '免費註冊，登入後就能看釋義、例句，聽發音。',
    signIn: '登入',
  },
};

export const accessLimitsKo: MessagesLike<typeof accessLimitsEn> = {
  audio: {
    signInTitle: '로그인하고 듣기',
    signInDetail: '무료로 가입하고 로그인하면 글 낭독 오디오를 들을 수 있어요.',
  },
  word: {
    signInTitle: '로그인하고 단어 보기',
    signInDetail: '무료로 가입하고 로그인하면 뜻과 예문을 보고 발음을 들을 수 있어요.',
    signIn: '로그인',
  },
};

export const accessLimitsFr: MessagesLike<typeof accessLimitsEn> = {
  audio: {
    signInTitle: 'Connectez-vous pour écouter',
    signInDetail: "L'audio des articles est gratuit avec un compte.",
  },
  word: {
    signInTitle: 'Connectez-vous pour voir ce mot',
    signInDetail: 'Les sens, les exemples et le son sont gratuits avec un compte.',
    signIn: 'Se connecter',
  },
};

export const accessLimitsEs: MessagesLike<typeof accessLimitsEn> = {
  audio: {
    signInTitle: 'Inicia sesión para escuchar',
    signInDetail: 'El audio de los artículos es gratis con una cuenta.',
  },
  word: {
    signInTitle: 'Inicia sesión para ver esta palabra',
    signInDetail: 'Los significados, los ejemplos y el audio son gratis con una cuenta.',
    signIn: 'Iniciar sesión',
  },
};
