/** A view as the toolkit's renderer asks the system for it. Each change makes a new one with the same tag. */
export interface NativeView {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  /** Names the view to the renderer, which gets its events. */
  instance: unknown;
  children: NativeView[];
}

type Dispatch = (instance: unknown, event: string, content: object) => void;
type Answer = (...values: number[]) => void;

export const WINDOW = { x: 0, y: 0, width: 390, height: 844 };
export const INSETS = { top: 24, right: 0, bottom: 24, left: 0 };

/** The native views, and what they tell the app without being touched. */
export function createNativeTree() {
  const roots = new Map<number, NativeView[]>();
  const layouts = new Map<number, typeof WINDOW>();
  const pages = new Map<number, number>();
  let dispatch: Dispatch = () => {};

  const clone = (view: NativeView, props: object = {}, children = view.children): NativeView => ({
    ...view,
    props: { ...view.props, ...props },
    children: [...children],
  });
  const send = (view: NativeView, event: string, content: object = {}) =>
    dispatch(view.instance, event, { target: view.tag, ...content });
  const measure = (view: NativeView, answer: Answer) => {
    const { width, height } = layouts.get(view.tag) ?? WINDOW;
    setTimeout(() => answer(0, 0, width, height, 0, 0), 0);
  };

  /** Stacks a view's children, tells each view its new place, and gives the view's height. */
  function layOut(view: NativeView, y = 0): number {
    const { width = WINDOW.width, height, flexDirection, position } = view.props;
    let inside = 0;
    for (const child of view.children) {
      const childHeight = layOut(child, flexDirection === 'row' ? 0 : inside);
      inside = flexDirection === 'row' ? Math.max(inside, childHeight) : inside + childHeight;
    }
    const ownHeight = FILLS_WINDOW.test(view.name) ? WINDOW.height : inside || LINE_HEIGHT;
    const layout = { x: 0, y, width: toNumber(width, WINDOW.width), height: toNumber(height, ownHeight) };
    const before = layouts.get(view.tag);
    layouts.set(view.tag, layout);
    if (!before) greet(view);
    if (
      view.props.onLayout &&
      (before?.y !== y || before.width !== layout.width || before.height !== layout.height)
    )
      send(view, 'topLayout', { layout });
    return position === 'absolute' ? 0 : layout.height;
  }

  /** Tells a new view what the system tells it once it is on the screen. */
  function greet(view: NativeView): void {
    if (view.name === 'RNCSafeAreaProvider') send(view, 'topInsetsChange', { insets: INSETS, frame: WINDOW });
    if (view.name === 'RNCViewPager') turnPage(view, Number(view.props.initialPage ?? 0));
    if (view.name === 'RNSScreen') for (const event of ['topWillAppear', 'topAppear']) send(view, event);
  }

  function turnPage(view: NativeView, position: number): void {
    pages.set(view.tag, position);
    setTimeout(() => send(view, 'topPageSelected', { position }), 0);
  }

  /** Of screens that lie on or beside each other, one is shown. What is only measured is hidden from everybody. */
  function shownChildren({ tag, name, props, children }: NativeView): NativeView[] {
    if (props.importantForAccessibility === 'no-hide-descendants') return [];
    if (name === 'RNSScreen' && props.activityState === 0) return [];
    if (name === 'RNSScreenStack') return children.slice(-1);
    if (name === 'RNCViewPager') return children.slice(pages.get(tag)).slice(0, 1);
    return children;
  }

  const withShown = (view: NativeView): NativeView[] => [view, ...shownChildren(view).flatMap(withShown)];

  return {
    send,
    /** All views of the drawer on top, or else of the screen on top. */
    getShown(): NativeView[] {
      const all = [...roots.values()].flat().flatMap(withShown);
      const drawer = all.findLast(({ name }) => name === 'RCTModalHostView');
      return drawer ? withShown(drawer) : all;
    },
    /** What the toolkit's renderer calls. */
    manager: {
      createNode: (
        tag: number,
        name: string,
        _root: number,
        props: object | null,
        instance: unknown,
      ): NativeView => ({ tag, name, props: { ...props }, instance, children: [] }),
      cloneNode: (view: NativeView) => clone(view),
      cloneNodeWithNewChildren: (view: NativeView, children: NativeView[] = []) => clone(view, {}, children),
      cloneNodeWithNewProps: (view: NativeView, props: object) => clone(view, props),
      cloneNodeWithNewChildrenAndProps: (view: NativeView, props: object, children: NativeView[] = []) =>
        clone(view, props, children),
      createChildSet: () => [],
      appendChild: (parent: NativeView, child: NativeView) => {
        parent.children.push(child);
        return parent;
      },
      appendChildToSet: (set: NativeView[], child: NativeView) => set.push(child),
      completeRoot(root: number, views: NativeView[]) {
        roots.set(root, views);
        setTimeout(() => {
          for (const view of views) layOut(view);
        }, 0);
      },
      registerEventHandler: (handler: Dispatch) => {
        dispatch = handler;
      },
      measure,
      measureInWindow: measure,
      measureLayout: (view: NativeView, _other: NativeView, _fail: unknown, answer: Answer) =>
        measure(view, answer),
      dispatchCommand(view: NativeView, command: string, [value]: unknown[]) {
        if (command.startsWith('setPage')) turnPage(view, Number(value));
      },
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_IdleEventPriority: 268435456,
      unstable_getCurrentEventPriority: () => 32,
    },
  };
}

const FILLS_WINDOW = /Scroll|Pager|Screen|Modal/;
const LINE_HEIGHT = 24;
const toNumber = (size: unknown, otherwise: number) => (typeof size === 'number' ? size : otherwise);

export const textOf = (view: NativeView): string =>
  view.name === 'RCTRawText' ? String(view.props.text) : view.children.map(textOf).join('');
