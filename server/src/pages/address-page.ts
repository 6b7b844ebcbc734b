import { type ContentLanguageCode, inLanguage, type PrimaryLanguageCode } from '@wendle/common';
import { escapeHtml, page } from './page';

interface AddressText {
  confirmed: { title: string; detail: string };
  refused: { title: string; detail: string };
  open: string;
}

/** What the link in a mail to a new address leads to: it may be opened on a device without Wendle. */
export function addressPage(isConfirmed: boolean, language: PrimaryLanguageCode): string {
  const { confirmed, refused, open } = inLanguage(TEXTS, language);
  const { title, detail } = isConfirmed ? confirmed : refused;
  return page({ title, language, body: `<p>${escapeHtml(detail)}</p><p><a href="/">${open}</a></p>` });
}

const TEXTS: Record<ContentLanguageCode, AddressText> = {
  en: {
    confirmed: {
      title: 'Your new email address is confirmed',
      detail: 'Use it from now on to sign in to Wendle.',
    },
    refused: {
      title: 'This link no longer works',
      detail:
        'It is too old, or was used before. If Wendle still shows your old address, ask for a new link in Settings, under “Change email”.',
    },
    open: 'Open Wendle',
  },
  zh: {
    confirmed: { title: '新邮箱已确认', detail: '从现在起，请用这个邮箱登录 Wendle。' },
    refused: {
      title: '此链接已失效',
      detail: '链接已过期或已使用过。如果 Wendle 仍显示旧邮箱，请在“设置”的“修改邮箱”中重新获取链接。',
    },
    open: '打开 Wendle',
  },
  'zh-Hant': {
    confirmed: { title: '新的電子信箱已確認', detail: '從現在起，請用這個信箱登入 Wendle。' },
    refused: {
      title: '此連結已失效',
      detail:
        '連結已過期或已使用過。如果 Wendle 仍顯示舊的信箱，請在「設定」的「修改電子信箱」中重新取得連結。',
    },
    open: '開啟 Wendle',
  },
  ko: {
    confirmed: {
      title: '새 이메일 주소가 확인되었어요',
      detail: '이제부터 이 주소로 Wendle에 로그인하세요.',
    },
    refused: {
      title: '더 이상 쓸 수 없는 링크예요',
      detail:
        '기간이 지났거나 이미 사용한 링크예요. Wendle에 아직 이전 주소가 보이면 설정의 ‘이메일 변경’에서 새 링크를 받으세요.',
    },
    open: 'Wendle 열기',
  },
  fr: {
    confirmed: {
      title: 'Votre nouvelle adresse e-mail est confirmée',
      detail: 'Utilisez-la désormais pour vous connecter à Wendle.',
    },
    refused: {
      title: 'Ce lien ne fonctionne plus',
      detail:
        'Il est trop ancien ou a déjà servi. Si Wendle affiche encore votre ancienne adresse, demandez un nouveau lien dans les Réglages, sous « Changer l’e-mail ».',
    },
    open: 'Ouvrir Wendle',
  },
  es: {
    confirmed: {
      title: 'Tu nueva dirección de correo está confirmada',
      detail: 'Úsala a partir de ahora para iniciar sesión en Wendle.',
    },
    refused: {
      title: 'Este enlace ya no funciona',
      detail:
        'Ha caducado o ya se usó. Si Wendle sigue mostrando tu dirección anterior, pide un enlace nuevo en Ajustes, en «Cambiar correo».',
    },
    open: 'Abrir Wendle',
  },
};
