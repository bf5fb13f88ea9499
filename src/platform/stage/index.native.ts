/** On a phone the application has the whole screen. */
export {};
