/*
 * Turns a flat list of inline nodes into nested text. nestBlogInline builds a tree of marks, Trees
 * walks it, Span handles one mark and calls Trees again for what is inside, and Leaf draws the
 * words. The look is gathered on the way down in a RunStyle, which a mark copies and extends, so
 * that a leaf knows the marks around it. Links and vocabulary words call the actions of the
 * surrounding document.
 */
import { type BlogInlineNode, type BlogInlineTree, type BlogMark, nestBlogInline } from '@wendle/common';
import { type ReactNode, useMemo } from 'react';
import { TextButton } from '@/components/shared/button/text-button';
import { fontFamilies, hasKana } from '@/components/shared/text/font-families';
import { splitJapanese } from '@/components/shared/text/mixed-text';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useI18n, useT } from '@/i18n';
import { useBlogDocumentActions } from './blog-document-actions';

interface BlogInlineProps {
  nodes: readonly BlogInlineNode[] | undefined;
  bold?: boolean;
  italic?: boolean;
  lang?: string;
}

/**
 * One shared array: a new [] as the default would differ on each render and make the memo below
 * build its trees again.
 */
const NO_NODES: readonly BlogInlineNode[] = [];

/** The inside of a text: its words with their marks. */
export function BlogInline({ nodes = NO_NODES, bold = false, italic = false, lang }: BlogInlineProps) {
  const trees = useMemo(() => nestBlogInline(nodes), [nodes]);
  return <Trees trees={trees} style={{ bold, italic, strike: false, lang }} />;
}

/**
 * What the marks above a leaf add up to. The keys matter: the default case of Span switches on the
 * one that has the name of the mark's type.
 */
interface RunStyle {
  bold: boolean;
  italic: boolean;
  strike: boolean;
  lang?: string;
}

function Trees({ trees, style }: { trees: readonly BlogInlineTree[]; style: RunStyle }): ReactNode {
  return trees.map((tree, index) => {
    if (tree.type === 'hardBreak') return '\n';
    if (tree.type === 'text') return <Leaf key={index} text={tree.text} code={tree.code} style={style} />;
    return <Span key={index} mark={tree.mark} trees={tree.children} style={style} />;
  });
}

function Leaf({ text, code, style }: { text: string; code: boolean; style: RunStyle }) {
  const { bold, italic, strike, lang } = style;
  const { locale } = useI18n();
  // Japanese pieces stand at the odd places. Empty pieces are skipped inside the loop and not
  // filtered out before it, as that would shift the places and swap the languages.
  return splitJapanese(text, lang === 'ja' ? [text] : [], locale).map((piece, index) => {
    if (piece === '') return null;
    const isJapanese = index % 2 === 1;
    // Japanese isn't slanted.
    const slanted = italic && !isJapanese;
    return (
      <Text
        key={index}
        lang={isJapanese ? 'ja' : lang}
        className={cn(
          bold && 'font-bold',
          slanted && 'italic',
          strike && 'line-through',
          code && 'rounded-[6px] bg-surface text-ink dark:bg-surface-dark dark:text-ink-dark',
        )}
        // The app's own typefaces have no slanted forms.
        style={code ? monospace : slanted && systemFamily}
      >
        {piece}
      </Text>
    );
  });
}

function Span({ mark, trees, style }: { mark: BlogMark; trees: readonly BlogInlineTree[]; style: RunStyle }) {
  const labels = useT().blog.document;
  const { onLookUp, onOpenArticle, onOpenLink } = useBlogDocumentActions();
  switch (mark.type) {
    case 'link':
    case 'articleLink': {
      // The label needs the plain words of the whole link, which may be spread over several leaves
      // with different marks.
      const text = textOf(trees);
      const isArticle = mark.type === 'articleLink';
      return (
        <TextButton
          role="link"
          label={isArticle ? labels.openArticle(text) : labels.openLink(text)}
          onPress={() => (isArticle ? onOpenArticle(mark.attrs.slug) : onOpenLink(mark.attrs.href))}
          className={linkClass}
        >
          <Trees trees={trees} style={style} />
        </TextButton>
      );
    }
    // Looks up the term that the mark names, which may differ from the words shown. Everything
    // inside is set as Japanese.
    case 'vocabularyLink':
      return (
        <TextButton
          role="button"
          label={labels.lookUp(mark.attrs.term)}
          onPress={() => onLookUp(mark.attrs.term)}
          lang="ja"
          className={linkClass}
          style={dotted}
        >
          <Trees trees={trees} style={{ ...style, lang: 'ja' }} />
        </TextButton>
      );
    // Where the words themselves don't tell the language, the one from above stays.
    case 'bold':
      return (
        <Trees trees={trees} style={{ ...style, bold: true, lang: termLanguage(trees) ?? style.lang }} />
      );
    default:
      return <Trees trees={trees} style={{ ...style, [mark.type]: true }} />;
  }
}

/** Japanese characters reach down to where a browser draws the line. */
const linkClass = 'text-brand-dark underline dark:text-brand-light web:underline-offset-[5px]';
const dotted = { textDecorationStyle: 'dotted' } as const;
const monospace = { fontFamily: fontFamilies.mono };
const systemFamily = { fontFamily: fontFamilies.system };

/** What is set in bold is one term: its kana tell the language of its kanji. */
function termLanguage(trees: readonly BlogInlineTree[]): string | undefined {
  // 食べる gives 'ja'. 東京 has no kana and gives undefined, as does a mixture such as "食べる eat", where
  // the Latin letters speak against a single Japanese term.
  const text = textOf(trees);
  return hasKana(text) && !/[\p{Script=Latin}\p{Script=Hangul}]/u.test(text) ? 'ja' : undefined;
}

function textOf(trees: readonly BlogInlineTree[]): string {
  return trees
    .map((tree) => {
      // A space keeps the words on both sides of a break apart in a label: "a", break, "b" gives
      // "a b".
      if (tree.type === 'hardBreak') return ' ';
      return tree.type === 'text' ? tree.text : textOf(tree.children);
    })
    .join('');
}
