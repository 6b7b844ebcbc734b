import type { ComponentProps } from 'react';
import { Platform, View } from 'react-native';
import { Text } from '../text/text';
import { cn } from '../theme/cn';

interface RubyReadingProps extends Pick<ComponentProps<typeof Text>, 'className' | 'style' | 'onLayout'> {
  /** Without one, its line stays free. */
  reading: string | undefined;
  /** How far it stands beside the column's centre, to the right. */
  shift: number;
}

/** The first line of a ruby column. The reading may reach beyond it. */
export function RubyReading({ reading, shift, className, style, onLayout }: RubyReadingProps) {
  return (
    <>
      <Text aria-hidden numberOfLines={1} className={className} style={style}>
        {'\u00A0'}
      </Text>
      {reading ? (
        <View
          aria-hidden
          pointerEvents="none"
          className="absolute top-0 items-center"
          style={[wideBox, { transform: [{ translateX: shift }] }]}
        >
          <Text
            lang="ja"
            numberOfLines={isBrowser ? undefined : 1}
            className={cn('web:whitespace-nowrap', className)}
            style={style}
            onLayout={onLayout}
          >
            {reading}
          </Text>
        </View>
      ) : null}
    </>
  );
}

const isBrowser = Platform.OS === 'web';

/**
 * Wider than its column, so that no reading ever wraps. A browser needs no room for that, and would take it for a
 * page that reaches beyond its side.
 */
const wideBox = isBrowser ? { left: 0, right: 0 } : { left: -100, right: -100 };
