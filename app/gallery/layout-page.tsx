/*
 * Shows the two-column page layout with placeholder blocks, and below it a card grid that fits
 * itself to the measured width. The width goes from the container's layout event into the grid
 * hook, which returns the rows, their keys and the layout. Cards and skeletons use that same
 * layout, so their sizes can be compared one above the other.
 */
import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { useContainerWidth } from '@/components/shared/layout/use-container-width';
import { SideSection, WebColumns, WebContainer } from '@/components/shared/layout/web-columns';
import { CardGridSkeleton, useCardGrid } from '@/components/shared/list/card-grid';
import { CoverImage } from '@/components/shared/picture/remote-image';
import { PressableScale } from '@/components/shared/press/pressable-scale';
import { ArticleCardSkeleton } from '@/components/shared/status/skeleton-shapes';
import { Text } from '@/components/shared/text/text';
import { Specimen } from './specimen';

/**
 * The titles are the items and, through `titleOf`, their keys too, so they must differ from one
 * another.
 */
const stories = ['桃太郎', '浦島太郎', '一寸法師', 'かぐや姫', '花咲か爺さん'];
const titleOf = (title: string) => title;

/** A picture without a server. */
const picture = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 16 9"><path fill="#8cb6b5" d="M0 0h16v9H0z"/><circle cx="11" cy="4" r="2" fill="#b33a3a"/><path fill="#3d6972" d="M0 9l5-5 4 5z"/></svg>',
)}`;

export function LayoutPage() {
  // `onLayout` has to sit on the view that holds the grid, because the width it reports decides
  // the grid's layout.
  const { width, onLayout } = useContainerWidth();
  // `layout` can be missing, for instance before there is a width to work with. The page then pads
  // by 20 and leaves out the skeletons; once the layout is there, its gutter takes over. The
  // padding lies inside the measured view, and React Native counts it in the view's width, so a
  // new gutter does not change the measurement.
  const grid = useCardGrid({
    items: stories,
    keyOf: titleOf,
    renderCard: (title) => <StoryCard title={title} />,
    width,
  });
  return (
    <>
      <Specimen name="WebContainer, WebColumns, SideSection" className="-mx-page">
        <WebContainer withNav={false}>
          <WebColumns
            withNav={false}
            sideFirst
            main={<Block title="Main column" />}
            side={
              <>
                <SideSection
                  title="Saved words"
                  right={<Text className="text-[12px] text-muted dark:text-muted-dark">All</Text>}
                >
                  <Block title="Side rail" />
                </SideSection>
                <SideSection title="A title that is far too long for the width of any rail">
                  <Block title="Side rail" />
                </SideSection>
              </>
            }
          />
        </WebContainer>
      </Specimen>
      <View onLayout={onLayout} className="gap-4" style={{ paddingHorizontal: grid.layout?.gutter ?? 20 }}>
        {grid.rows.map((row) => (
          <View key={grid.rowKey(row)}>{grid.renderRow(row)}</View>
        ))}
        {grid.layout && <CardGridSkeleton layout={grid.layout} skeleton={<ArticleCardSkeleton />} />}
      </View>
    </>
  );
}

/**
 * Has a fixed height, so the columns have something to hold without any real content.
 */
function Block({ title }: { title: string }) {
  return (
    <SurfaceCard className="h-24 items-center justify-center">
      <Text className="text-[15px] text-ink dark:text-ink-dark">{title}</Text>
    </SurfaceCard>
  );
}

/**
 * The empty press handler keeps the card pressable, so its press effect can be tried without
 * leading anywhere. The label repeats the title for screen readers. The picture's SVG has to be
 * encoded for its data address, because the raw `#` of a colour would begin the fragment and cut
 * the picture off.
 */
function StoryCard({ title }: { title: string }) {
  return (
    <PressableScale
      role="button"
      aria-label={title}
      onPress={() => {}}
      className="rounded-card border border-line bg-elevated p-1.5 dark:border-line-dark dark:bg-elevated-dark"
    >
      <CoverImage uri={picture} width={320} className="aspect-video w-full rounded-[14px]" />
      <Text lang="ja" className="px-2 pt-3 pb-2 font-semibold text-[18px] text-ink dark:text-ink-dark">
        {title}
      </Text>
    </PressableScale>
  );
}
