import type { AppLocale } from './app-locales';
import type { MessagePack } from './en';

/** The packs word these texts for the other phone platform; here stands what Android shows in their place. */
export const PLATFORM_MESSAGE_OVERRIDES: Readonly<Record<AppLocale, MessagePack>> = {
  en: {
    auth: {
      otpNote: 'Email codes only work for registered addresses. No account yet? Sign up first.',
    },
    update: {
      action: 'Download the update',
    },
    vocabulary: {
      toolEditor: {
        footnote: 'Saved on this device only.',
      },
    },
    settings: {
      appLanguage: {
        system: 'Same as device',
        systemValue: (language) => `Same as device (${language})`,
      },
    },
    feedbackSettings: {
      soundDetail: 'Plays at your media volume',
    },
    notifications: {
      optIn: {
        deniedDetail: 'You can turn them on in system Settings whenever you like.',
      },
    },
  },
  zh: {
    auth: {
      otpNote: '验证码登录只适用于已注册的邮箱。还没有账户？请先注册。',
    },
    update: {
      action: '下载新版本',
    },
    vocabulary: {
      toolEditor: {
        footnote: '只保存在这台设备上。',
      },
    },
    feedbackSettings: {
      soundDetail: '跟随媒体音量播放',
    },
    notifications: {
      optIn: {
        deniedDetail: '想开的时候，可以在系统设置里打开。',
      },
    },
  },
  'zh-Hant': {
    auth: {
      otpNote: '驗證碼登入只適用於已註冊的電子信箱。還沒有帳戶？請先註冊。',
    },
    update: {
      action: '下載新版本',
    },
    vocabulary: {
      toolEditor: {
        footnote: '只儲存在這臺裝置上。',
      },
    },
    feedbackSettings: {
      soundDetail: '跟隨媒體音量播放',
    },
    notifications: {
      optIn: {
        deniedDetail: '想開的時候，可以在系統設定裡開啟。',
      },
    },
  },
  ko: {
    auth: {
      otpNote: '이메일 인증 코드는 가입한 이메일 주소에서만 쓸 수 있어요. 계정이 없다면 먼저 가입하세요.',
    },
    update: {
      action: '업데이트 다운로드',
    },
    vocabulary: {
      toolEditor: {
        footnote: '이 기기에만 저장돼요.',
      },
    },
    settings: {
      appLanguage: {
        system: '기기와 동일',
        systemValue: (language) => `기기와 동일 (${language})`,
      },
    },
    feedbackSettings: {
      soundDetail: '미디어 음량에 맞춰 재생돼요',
    },
    notifications: {
      optIn: {
        deniedDetail: '원할 때 시스템 설정에서 언제든 켤 수 있어요.',
      },
    },
  },
  fr: {
    auth: {
      otpNote:
        "Les codes par e-mail fonctionnent uniquement pour les adresses déjà inscrites. Pas encore de compte ? Inscrivez-vous d'abord.",
    },
    update: {
      action: 'Télécharger la mise à jour',
    },
    vocabulary: {
      toolEditor: {
        footnote: 'Enregistré uniquement sur cet appareil.',
      },
    },
    settings: {
      appLanguage: {
        system: "Identique à l'appareil",
        systemValue: (language) => `Identique à l'appareil (${language})`,
      },
    },
    feedbackSettings: {
      soundDetail: 'Joue au volume multimédia',
    },
    notifications: {
      optIn: {
        deniedDetail: 'Vous pouvez les activer à tout moment dans les réglages système.',
      },
    },
  },
  es: {
    auth: {
      otpNote:
        'Los códigos por correo solo funcionan para direcciones ya registradas. ¿Aún no tienes cuenta? Regístrate primero.',
    },
    update: {
      action: 'Descargar actualización',
    },
    vocabulary: {
      toolEditor: {
        footnote: 'Se guarda solo en este dispositivo.',
      },
    },
    settings: {
      appLanguage: {
        system: 'Igual que el dispositivo',
        systemValue: (language) => `Igual que el dispositivo (${language})`,
      },
    },
    feedbackSettings: {
      soundDetail: 'Suena al volumen multimedia',
    },
    notifications: {
      optIn: {
        deniedDetail: 'Puedes activarlas en cualquier momento en los ajustes del sistema.',
      },
    },
  },
};
