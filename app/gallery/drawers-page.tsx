import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { TextField } from '@/components/shared/field/text-field';
import { KeyboardAwareScrollView } from '@/components/shared/keyboard/keyboard-aware-scroll-view';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { ListRow } from '@/components/shared/list/list-row';
import type { WideDrawerPresentation } from '@/components/shared/sheet/drawer-presentation';
import { SheetHeader } from '@/components/shared/sheet/sheet-header';
import { SwipeDismissDrawer } from '@/components/shared/sheet/swipe-dismiss-drawer';
import { useSheetBottomInset } from '@/components/shared/sheet/use-drawer-presentation';
import { Text } from '@/components/shared/text/text';
import { appToast } from '@/components/shared/toast/app-toast';
import { Specimen } from './specimen';

const levels = ['N5', 'N4', 'N3', 'N2', 'N1'];

export function DrawersPage() {
  return (
    <>
      <Specimen name="SwipeDismissDrawer, card: a list">
        <Drawer label="Choose a level" wide="card">
          {(close) => (
            <SheetBody title="Your level" subtitle="Stories and words follow it." onClose={close}>
              <GroupedList>
                {levels.map((level) => (
                  <ListRow key={level} title={level} detail={`Stories for ${level}`} onPress={close} />
                ))}
              </GroupedList>
            </SheetBody>
          )}
        </Drawer>
      </Specimen>
      <Specimen name="SwipeDismissDrawer, side: content that scrolls">
        <Drawer label="Filter stories" wide="side" maxHeight={560}>
          {(close) => (
            <SheetBody title="Filters" onClose={close}>
              {Array.from({ length: 24 }, (_, topic) => (
                <ListRow key={topic} title={`Topic ${topic + 1}`} onPress={close} />
              ))}
            </SheetBody>
          )}
        </Drawer>
      </Specimen>
      <Specimen name="SwipeDismissDrawer, bottom: a second drawer and a toast above it">
        <Drawer label="Look up 読書" wide="bottom">
          {(close) => (
            <SheetBody title="読書" subtitle="どくしょ · reading" onClose={close}>
              <Text className="text-[15px] text-ink dark:text-ink-dark">
                The reading of books, as a pastime or to learn.
              </Text>
              <Drawer label="Report a fault" wide="card">
                {(closeReport) => (
                  <SheetBody title="What is wrong?" onClose={closeReport}>
                    <ChunkyButton
                      label="Send"
                      onPress={() =>
                        appToast.success('Thank you', {
                          duration: 60_000,
                          action: { label: 'Undo', onClick: undone },
                        })
                      }
                    />
                  </SheetBody>
                )}
              </Drawer>
            </SheetBody>
          )}
        </Drawer>
      </Specimen>
      <Specimen name="SwipeDismissDrawer with text fields">
        <Drawer label="Edit your profile" wide="card">
          {(close) => (
            <SheetBody title="Profile" onClose={close}>
              <TextField label="Name" />
              <TextField label="About you" multiline />
              <TextField label="Town" />
              <ChunkyButton label="Save" onPress={close} />
            </SheetBody>
          )}
        </Drawer>
      </Specimen>
      <Specimen name="SwipeDismissDrawer that its owner hides after a second">
        <PassingDrawer />
      </Specimen>
    </>
  );
}

function PassingDrawer() {
  const [visible, setVisible] = useState(false);
  const show = () => {
    setVisible(true);
    setTimeout(setVisible, 1000, false);
  };
  return (
    <>
      <ChunkyButton variant="outline" label="Show for a second" onPress={show} />
      <SwipeDismissDrawer visible={visible} onClose={() => setVisible(false)}>
        <SheetHeader title="Soon gone" />
      </SwipeDismissDrawer>
    </>
  );
}

const undone = () => appToast.info('Undone');

/** A button and the drawer that it opens. The button counts how often the drawer told that it has closed. */
function Drawer({
  label,
  wide,
  maxHeight,
  children,
}: {
  label: string;
  wide: WideDrawerPresentation;
  maxHeight?: number;
  children: (close: () => void) => ReactNode;
}) {
  const [visible, setVisible] = useState(false);
  const [closeCount, setCloseCount] = useState(0);
  return (
    <View className="flex-row items-center gap-3">
      <ChunkyButton variant="outline" label={label} onPress={() => setVisible(true)} />
      <Text className="text-xs text-subtle dark:text-subtle-dark">closed {closeCount} times</Text>
      <SwipeDismissDrawer
        visible={visible}
        wide={wide}
        maxHeight={maxHeight}
        onClose={() => {
          setVisible(false);
          setCloseCount((count) => count + 1);
        }}
      >
        {({ close }) => children(close)}
      </SwipeDismissDrawer>
    </View>
  );
}

function SheetBody({
  title,
  subtitle,
  onClose,
  children,
}: {
  title: string;
  subtitle?: string;
  onClose: () => void;
  children: ReactNode;
}) {
  const bottomInset = useSheetBottomInset();
  return (
    <>
      <SheetHeader title={title} subtitle={subtitle} onClose={onClose} />
      <KeyboardAwareScrollView showsVerticalScrollIndicator={false}>
        <View className="gap-4 px-5" style={{ paddingBottom: bottomInset + 20 }}>
          {children}
        </View>
      </KeyboardAwareScrollView>
    </>
  );
}
