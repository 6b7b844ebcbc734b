import { inLanguage, type PrimaryLanguageCode } from '@wendle/common';
import type { Selectable } from 'kysely';
import type { Database } from '../database/open-database';
import type { MailTable } from '../database/tables';
import { MAIL_TEXTS } from './mail-texts';

export type Mail = Selectable<MailTable>;

/** Where mail goes instead of out: a list for whoever runs the server, also printed as it comes. */
export interface Outbox {
  put(mail: {
    /** When the recipient's address is not the account's. */
    userId?: string;
    kind: Mail['kind'];
    recipient: string;
    secret: string;
    language: PrimaryLanguageCode;
  }): Promise<void>;
  /** How many mails with a code went to an address since a moment. */
  countCodes(recipient: string, since: Date): Promise<number>;
  /** The latest first. */
  list(): Promise<Mail[]>;
}

export function createOutbox(database: Database): Outbox {
  return {
    async put({ userId, kind, recipient, secret, language }) {
      const { subject, text } = inLanguage(MAIL_TEXTS, language)[kind];
      const addressee = database.selectFrom('user').select('id').where('email', '=', recipient);
      await database
        .insertInto('mail')
        .values({
          userId: userId ?? addressee,
          kind,
          recipient,
          secret,
          subject,
          text: text(secret),
          createdAt: new Date().toISOString(),
        })
        .execute();
      console.log(`Mail to ${JSON.stringify(recipient)}: ${subject}: ${secret}`);
    },
    async countCodes(recipient, since) {
      const { total } = await database
        .selectFrom('mail')
        .select(({ fn }) => fn.countAll<number>().as('total'))
        .where('recipient', '=', recipient)
        .where('kind', 'in', ['sign-in-code', 'password-code'])
        .where('createdAt', '>', since.toISOString())
        .executeTakeFirstOrThrow();
      return total;
    },
    list: () => database.selectFrom('mail').selectAll().orderBy('id', 'desc').limit(LISTED_MAILS).execute(),
  };
}

const LISTED_MAILS = 100;
