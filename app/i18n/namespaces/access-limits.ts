import type { MessagesLike } from '../message-tree';

export const accessLimitsEn = {
  audio: {
    signInTitle: 'Sign in to listen',
    signInDetail: 'Article audio is free with an account.',
  },
};

export const accessLimitsZh: MessagesLike<typeof accessLimitsEn> = {
  audio: {
    signInTitle: '登录后收听',
    signInDetail: '注册免费，登录后就能听文章朗读。',
  },
};

export const accessLimitsZhHant: MessagesLike<typeof accessLimitsEn> = {
  audio: {
    signInTitle: '登入後收聽',
    signInDetail: '免費註冊，登入後就能收聽文章朗讀。',
  },
};

export const accessLimitsKo: MessagesLike<typeof accessLimitsEn> = {
  audio: {
    signInTitle: '로그인하고 듣기',
    signInDetail: '무료로 가입하고 로그인하면 글 낭독 오디오를 들을 수 있어요.',
  },
};

export const accessLimitsFr: MessagesLike<typeof accessLimitsEn> = {
  audio: {
    signInTitle: 'Connectez-vous pour écouter',
    signInDetail: "L'audio des articles est gratuit avec un compte.",
  },
};

export const accessLimitsEs: MessagesLike<typeof accessLimitsEn> = {
  audio: {
    signInTitle: 'Inicia sesión para escuchar',
    signInDetail: 'El audio de los artículos es gratis con una cuenta.',
  },
};
