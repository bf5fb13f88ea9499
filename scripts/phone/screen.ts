interface Drawn {
  name: string;
  props: Record<string, unknown>;
  children: Drawn[];
  /** Whom its events go to. */
  owner: object;
}

type Take = (owner: object, event: string, details: object) => void;

/** Nothing is measured: everything is as large as the screen. */
const box = { x: 0, y: 0, width: 390, height: 844 };
const insets = { top: 24, left: 0, right: 0, bottom: 24 };

const copy = (drawn: Drawn, props: object = {}, children = drawn.children): Drawn => ({
  ...drawn,
  props: { ...drawn.props, ...props },
  children,
});

/** The native side of React Native's drawing: it keeps what is drawn, and tells the application what somebody does. */
export class Screen {
  private root: Drawn[] = [];
  private take: Take = () => undefined;
  private readonly known = new WeakSet<object>();

  /** As React asks for it. */
  readonly manager = {
    registerEventHandler: (take: Take) => {
      this.take = take;
    },
    unstable_getCurrentEventPriority: () => 0,
    createNode: (_tag: number, name: string, _root: number, props: Drawn['props'] | null, owner: object): Drawn => ({
      name,
      props: props ?? {},
      children: [],
      owner,
    }),
    cloneNodeWithNewProps: copy,
    cloneNodeWithNewChildren: (drawn: Drawn) => copy(drawn, {}, []),
    cloneNodeWithNewChildrenAndProps: (drawn: Drawn, props: object) => copy(drawn, props, []),
    appendChild(parent: Drawn, child: Drawn) {
      parent.children.push(child);
      return parent;
    },
    createChildSet: (): Drawn[] => [],
    appendChildToSet: (set: Drawn[], child: Drawn) => void set.push(child),
    completeRoot: (_root: number, set: Drawn[]) => {
      this.root = set;
      for (const drawn of this.all()) {
        if (drawn.name === 'RCTRawText' || this.known.has(drawn.owner)) continue;
        this.known.add(drawn.owner);
        setTimeout(() => this.arrive(drawn));
      }
    },
    dispatchCommand: () => undefined,
    measure: (_drawn: Drawn, tell: (...place: number[]) => void) => tell(0, 0, box.width, box.height, 0, 0),
    measureInWindow: (_drawn: Drawn, tell: (...place: number[]) => void) => tell(0, 0, box.width, box.height),
    sendAccessibilityEvent: () => undefined,
    setIsJSResponder: () => undefined,
    setNativeProps: () => undefined,
  };

  /** What a view hears when it is there. */
  private arrive({ name, owner }: Drawn) {
    this.take(owner, 'topLayout', { layout: box });
    if (name === 'RNCSafeAreaProvider') this.take(owner, 'topInsetsChange', { insets, frame: box });
    if (name === 'LottieAnimationView') this.take(owner, 'topAnimationFinish', { isCancelled: false });
  }

  private *all(drawn = this.root): Generator<Drawn> {
    for (const one of drawn) {
      yield one;
      yield* this.all(one.children);
    }
  }

  /** All that can be read, text by text. */
  texts(): string[] {
    return [...this.all()].filter(({ name }) => name === 'RCTText').map((text) => this.lettersOf(text));
  }

  private lettersOf = (drawn: Drawn) => [...this.all([drawn])].map(({ props }) => props.text ?? '').join('');

  /** A view is found by its test ID or by how it begins to speak, and the one that was drawn last is meant. */
  private find(name: string, event: string): Drawn {
    const says = (drawn: Drawn) => drawn.props.accessibilityLabel ?? (drawn.props.onClick && this.lettersOf(drawn));
    const found = [...this.all()].findLast(
      (drawn) =>
        (event !== 'topClick' || drawn.props.onClick) &&
        [drawn.props.testID, says(drawn)].some((text) => typeof text === 'string' && text.startsWith(name)),
    );
    if (!found) throw new Error(`Nothing called ${name} is drawn.`);
    return found;
  }

  /** What somebody does to a view, in the words of React Native. */
  tell(name: string, event: string, details: object = {}) {
    this.take(this.find(name, event).owner, event, details);
  }

  /** A finger comes down on a view, and leaves it. A phone doesn't tell a view that takes none. */
  touch(name: string) {
    if (this.find(name, 'topTouchStart').props.pointerEvents === 'none') return;
    const touch = { identifier: 0, pageX: 195, pageY: 800, timestamp: performance.now() };
    this.tell(name, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    this.tell(name, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
  }
}
