/*
 * Shows the sheets and drawers of the shared components as specimens, each opened by a button of
 * its own. Most of them go through one helper that holds the open state, hands a close function to
 * the content and counts the close reports. The settings sheet and the drawer that its owner hides
 * keep their own state, because they test something else: controls that change while the sheet is
 * open, and a hide that starts outside the drawer. Nothing is stored, so the choices made here
 * last no longer than the mounted components.
 */
import { type ComponentProps, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { TextField } from '@/components/shared/field/text-field';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { ListRow } from '@/components/shared/list/list-row';
import { RadioList, RadioRow } from '@/components/shared/list/radio-row';
import { SwitchRow } from '@/components/shared/list/switch-row';
import { Sheet } from '@/components/shared/sheet/sheet';
import { SheetHeader } from '@/components/shared/sheet/sheet-header';
import { SwipeDismissDrawer } from '@/components/shared/sheet/swipe-dismiss-drawer';
import { Text } from '@/components/shared/text/text';
import { appToast } from '@/components/shared/toast/app-toast';
import { Specimen } from './specimen';

/**
 * Each string is the row's key, its title and part of its detail, as in "Stories for N5", so the
 * list must hold no value twice.
 */
const levels = ['N5', 'N4', 'N3', 'N2', 'N1'];

/**
 * The content functions receive `close` and pass it to rows or buttons as their press handler; the
 * two that take no argument leave closing to the sheet itself. The filter list makes 24 rows with
 * keys 0 to 23 and titles "Topic 1" to "Topic 24", enough to pass the height limit of 560 and
 * scroll. The fault report is a drawer inside the content of another one, so both can be open at
 * once, and its toast stays for 60,000 ms, a full minute, to leave time to look at the layers.
 */
export function DrawersPage() {
  return (
    <>
      <Specimen name="Sheet with switches and choices">
        <SettingsSheet />
      </Specimen>
      <Specimen name="Sheet, card: a list">
        <Drawer label="Choose a level" title="Your level" subtitle="Stories and words follow it." wide="card">
          {(close) => (
            <GroupedList>
              {levels.map((level) => (
                <ListRow key={level} title={level} detail={`Stories for ${level}`} onPress={close} />
              ))}
            </GroupedList>
          )}
        </Drawer>
      </Specimen>
      <Specimen name="Sheet, side: content that scrolls, a footer">
        <Drawer
          label="Filter stories"
          title="Filters"
          wide="side"
          maxHeight={560}
          footer={<ChunkyButton label="Show 12 stories" />}
        >
          {(close) =>
            Array.from({ length: 24 }, (_, topic) => (
              <ListRow key={topic} title={`Topic ${topic + 1}`} onPress={close} />
            ))
          }
        </Drawer>
      </Specimen>
      <Specimen name="Sheet, bottom: a second one and a toast above it">
        <Drawer label="Look up 読書" title="読書" subtitle="どくしょ · reading" wide="bottom">
          {() => (
            <>
              <Text className="text-[15px] text-ink dark:text-ink-dark">
                The reading of books, as a pastime or to learn.
              </Text>
              <Drawer label="Report a fault" title="What is wrong?" wide="card">
                {() => (
                  <ChunkyButton
                    label="Send"
                    onPress={() =>
                      appToast.success('Thank you', {
                        duration: 60_000,
                        action: { label: 'Undo', onClick: undone },
                      })
                    }
                  />
                )}
              </Drawer>
            </>
          )}
        </Drawer>
      </Specimen>
      <Specimen name="Sheet with text fields">
        <Drawer label="Edit your profile" title="Profile" wide="card">
          {(close) => (
            <>
              <TextField label="Name" />
              <TextField label="About you" multiline />
              <TextField label="Town" />
              <ChunkyButton label="Save" onPress={close} />
            </>
          )}
        </Drawer>
      </Specimen>
      <Specimen name="SwipeDismissDrawer that its owner hides after a second">
        <PassingDrawer />
      </Specimen>
    </>
  );
}

/**
 * Controlled rows in an open sheet: every switch and radio row draws from the state here, so a row
 * changes its look only after its handler has set that state and this component has rendered
 * again.
 */
function SettingsSheet() {
  const [visible, setVisible] = useState(false);
  // One value drives two switches that are always opposite. Turning "Save my streak" on calls
  // `setSound(false)`, which turns "With sound" off in the same render. The locked e-mail row has
  // no state and stays at false.
  const [sound, setSound] = useState(true);
  // Must equal one of the three option strings, letter for letter, or no radio row is selected.
  const [pace, setPace] = useState('Calm');
  return (
    <>
      <ChunkyButton variant="outline" label="Set reminders" onPress={() => setVisible(true)} />
      <Sheet
        visible={visible}
        onClose={() => setVisible(false)}
        title="Reminders"
        closeButton
        className="gap-4"
      >
        <GroupedList>
          <SwitchRow label="With sound" checked={sound} onToggle={setSound} />
          <SwitchRow
            icon="flame-outline"
            label="Save my streak"
            detail="In the evening, when nothing was read yet"
            checked={!sound}
            onToggle={(on) => setSound(!on)}
          />
          <SwitchRow locked label="By e-mail" detail="Sign in first" checked={false} onToggle={undone} />
        </GroupedList>
        <RadioList label="Pace">
          {['Calm', 'Steady', 'Eager'].map((option) => (
            <RadioRow
              key={option}
              label={option}
              selected={option === pace}
              onPress={() => setPace(option)}
            />
          ))}
        </RadioList>
      </Sheet>
    </>
  );
}

/**
 * Tests a drawer whose `visible` falls to false through its owner, with no swipe or press. Closing
 * it by hand goes through `onClose` and sets the same state.
 */
function PassingDrawer() {
  const [visible, setVisible] = useState(false);
  const show = () => {
    setVisible(true);
    // The third argument of `setTimeout` is handed to the callback, so this runs
    // `setVisible(false)` after 1000 ms. If the drawer was closed by hand before that, the state
    // is already false and the call changes nothing.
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

/**
 * Serves as the toast's action and as the handler of the locked switch, and ignores whatever they
 * pass. As a `const` it has no value until the module has run this far, which is enough because it
 * is read during a render or a press, not while the module loads.
 */
const undone = () => appToast.info('Undone');

/**
 * The helper owns `visible` and `onClose`, so callers can't pass them, and `children` is taken out
 * to be declared again as a function. The other sheet props are passed on, but `closeButton` and
 * `className` are set after the spread, so a caller's values for those two have no effect.
 */
interface DrawerProps extends Omit<ComponentProps<typeof Sheet>, 'visible' | 'onClose' | 'children'> {
  label: string;
  /**
   * Receives the sheet's own `close`, not a setter of the state here, so a press in the content
   * takes the sheet's way of closing.
   */
  children: (close: () => void) => ReactNode;
}

/** A button and the sheet that it opens. The button counts how often the sheet told that it has closed. */
function Drawer({ label, children, ...sheet }: DrawerProps) {
  // Goes back to false only in `onClose`. A sheet that never reported its closing would therefore
  // stay open as far as this state knows.
  const [visible, setVisible] = useState(false);
  // Kept apart from `visible` because a second report for one closing would not show there:
  // setting false twice looks like setting it once, while the count would go from 0 to 2.
  const [closeCount, setCloseCount] = useState(0);
  return (
    <View className="flex-row items-center gap-3">
      <ChunkyButton variant="outline" label={label} onPress={() => setVisible(true)} />
      <Text className="text-xs text-subtle dark:text-subtle-dark">closed {closeCount} times</Text>
      <Sheet
        {...sheet}
        closeButton
        className="gap-4"
        visible={visible}
        onClose={() => {
          setVisible(false);
          // The updater form adds to the latest count, so two reports before the next render count
          // as two. With `closeCount + 1` both would write the same number.
          setCloseCount((count) => count + 1);
        }}
      >
        {({ close }) => children(close)}
      </Sheet>
    </View>
  );
}
