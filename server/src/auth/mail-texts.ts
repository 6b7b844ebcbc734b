import type { ContentLanguageCode } from '@wendle/common';
import type { Mail } from './outbox';

type MailText = { subject: string; text: (secret: string) => string };

export const MAIL_TEXTS: Record<ContentLanguageCode, Record<Mail['kind'], MailText>> = {
  en: {
    'sign-in-code': {
      subject: 'Your Wendle sign-in code',
      text: (code) => `${code} is your sign-in code. It is valid for 10 minutes.`,
    },
    'password-code': {
      subject: 'Reset your Wendle password',
      text: (code) => `${code} is the code to set a new password. It is valid for 10 minutes.`,
    },
    'email-change': {
      subject: 'Confirm your new email address',
      text: (link) => `Open this link to use this address for your Wendle account: ${link}`,
    },
  },
  zh: {
    'sign-in-code': {
      subject: 'Wendle 登录验证码',
      text: (code) => `您的登录验证码是 ${code}，10 分钟内有效。`,
    },
    'password-code': {
      subject: '重置 Wendle 密码',
      text: (code) => `您用于设置新密码的验证码是 ${code}，10 分钟内有效。`,
    },
    'email-change': {
      subject: '确认新的邮箱地址',
      text: (link) => `打开此链接，即可将此邮箱用于您的 Wendle 账号：${link}`,
    },
  },
  'zh-Hant': {
    'sign-in-code': {
      subject: 'Wendle 登入驗證碼',
      text: (code) => `您的登入驗證碼是 ${code}，10 分鐘內有效。`,
    },
    'password-code': {
      subject: '重設 Wendle 密碼',
      text: (code) => `您用於設定新密碼的驗證碼是 ${code}，10 分鐘內有效。`,
    },
    'email-change': {
      subject: '確認新的電子郵件地址',
      text: (link) => `開啟此連結，即可將此電子郵件用於您的 Wendle 帳號：${link}`,
    },
  },
  ko: {
    'sign-in-code': {
      subject: 'Wendle 로그인 코드',
      text: (code) => `로그인 코드는 ${code}입니다. 10분 동안 유효합니다.`,
    },
    'password-code': {
      subject: 'Wendle 비밀번호 재설정',
      text: (code) => `새 비밀번호를 설정할 코드는 ${code}입니다. 10분 동안 유효합니다.`,
    },
    'email-change': {
      subject: '새 이메일 주소 확인',
      text: (link) => `이 주소를 Wendle 계정에 사용하려면 다음 링크를 여세요: ${link}`,
    },
  },
  fr: {
    'sign-in-code': {
      subject: 'Votre code de connexion Wendle',
      text: (code) => `${code} est votre code de connexion. Il est valable 10 minutes.`,
    },
    'password-code': {
      subject: 'Réinitialiser votre mot de passe Wendle',
      text: (code) => `${code} est le code pour définir un nouveau mot de passe. Il est valable 10 minutes.`,
    },
    'email-change': {
      subject: 'Confirmez votre nouvelle adresse e-mail',
      text: (link) => `Ouvrez ce lien pour utiliser cette adresse avec votre compte Wendle : ${link}`,
    },
  },
  es: {
    'sign-in-code': {
      subject: 'Tu código de acceso a Wendle',
      text: (code) => `${code} es tu código de acceso. Es válido durante 10 minutos.`,
    },
    'password-code': {
      subject: 'Restablece tu contraseña de Wendle',
      text: (code) => `${code} es el código para definir una contraseña nueva. Es válido durante 10 minutos.`,
    },
    'email-change': {
      subject: 'Confirma tu nueva dirección de correo',
      text: (link) => `Abre este enlace para usar esta dirección en tu cuenta de Wendle: ${link}`,
    },
  },
};
