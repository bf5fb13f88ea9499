import ReactFabric from 'react-native/Libraries/Renderer/shims/ReactFabric';

/**
 * React Native takes a few small functions from its former renderer, which no longer draws anything. The present one has
 * the same, but for one that ran changes together: now they always do.
 */
export default { ...ReactFabric, unstable_batchedUpdates: (change, value) => change(value) };
