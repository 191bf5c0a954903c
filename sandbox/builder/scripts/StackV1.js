// React Native's own View serves as the component, taking style and children as they come.
globalThis.import = globalThis.tessel.ReactNative.View;
