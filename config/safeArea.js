/** The page leaves room for a phone's edges itself: there is nothing to measure, and nothing to wait for. */
export const initialWindowMetrics = null;
export const SafeAreaProvider = ({ children }) => children;
