type Switches = {
  gates: Record<string, boolean>;
  experiments: Record<string, unknown>;
  dynamicConfigs: Record<string, Record<string, unknown>>;
};

export const noSwitches = (): Switches => ({ gates: {}, experiments: {}, dynamicConfigs: {} });
