module.exports = {
  preset: 'jest-expo/ios',
  // What is compiled doesn't know of the doors either: see metro.config.js.
  ...(process.env.CI && { globals: { doors: require('./config/babelDoors.js').version() } }),
  setupFiles: ['./jest.setup.js'],
  // A busy machine takes its time, above all when nothing is transformed yet.
  testTimeout: 150_000,
  roots: ['<rootDir>/src', '<rootDir>/backend', '<rootDir>/config'],
  transform: {
    // The chat's broker asks of its parts that they are async, which they no longer are in code for phones.
    '/node_modules/aedes.*\\.js$': ['babel-jest', { caller: { name: 'metro', bundler: 'metro', isServer: true } }],
  },
  transformIgnorePatterns: ['/node_modules/@babel/'],
  moduleNameMapper: {
    // Vendors without a mock of their own: their browser counterparts stand in.
    '(.*/platform/(analytics|bankLink|contacts|identity|push|sendForm|share|socialSignIn|screenRecorder))$':
      '$1/index.ts',
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
  },
};
