import { isRecord } from '@wendle/common';

/*
 * Where a text lives: one folder a language, in it one file a namespace, or a few that belong together, and
 * an index that makes the pack of them. The types follow from the English pack, so that a leaf that is
 * missing, misfitting or unknown to English does not compile. No language imports another at run time.
 */

type MessageFunction = (...values: never[]) => string;

/** The shape that an English record gives every locale: the same keys, with leaves of the same kind. */
export type MessagesLike<English> = English extends string
  ? string
  : English extends (...values: infer Values) => string
    ? (...values: Values) => string
    : English extends readonly (infer Item)[]
      ? readonly MessagesLike<Item>[]
      : { readonly [Key in keyof English]: MessagesLike<English[Key]> };

/** Some leaves of a tree, to be laid over a whole one. */
export type MessageOverlay<Tree> = Tree extends string | MessageFunction | readonly unknown[]
  ? Tree
  : { readonly [Key in keyof Tree]?: MessageOverlay<Tree[Key]> };

/**
 * Lays an overlay over a base, leaf by leaf. A leaf counts only if it is of the base leaf's kind and not
 * blank; a list replaces the other as a whole; keys that the base lacks are dropped.
 */
export function mergeMessages<Tree>(base: Tree, overlay: unknown): Tree;
export function mergeMessages(base: unknown, overlay: unknown): unknown {
  if (overlay === undefined || overlay === base) return base;
  if (Array.isArray(base)) return Array.isArray(overlay) && overlay.length > 0 ? overlay : base;
  if (isRecord(base)) {
    const over = isRecord(overlay) ? overlay : {};
    return madeWhenRead(
      Object.fromEntries(Object.keys(base).map((key) => [key, () => mergeMessages(base[key], over[key])])),
    );
  }
  if (typeof overlay !== typeof base) return base;
  return typeof overlay === 'string' && overlay.trim() === '' ? base : overlay;
}

/** A record whose members are each made when something first reads them: a start needs few of the texts. */
export function madeWhenRead<Values extends object>(
  makers: {
    readonly [Key in keyof Values]: () => Values[Key];
  },
): Values {
  const values = {};
  for (const [key, make] of Object.entries<() => unknown>(makers)) {
    const get = () => {
      const value = make();
      Object.defineProperty(values, key, { value });
      return value;
    };
    Object.defineProperty(values, key, { get, enumerable: true, configurable: true });
  }
  return values as Values;
}
