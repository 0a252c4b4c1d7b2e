// What `import()` calls in the exported browser app: see tools/bundler/splitByUse.js.

type Plan = { addresses: string[]; piecesOf: Record<number, number[]> };

const loading = new Map<string, Promise<void>>();

function load(address: string) {
  const loaded =
    loading.get(address) ??
    new Promise<void>((resolve, reject) => {
      const script = Object.assign(document.createElement('script'), { src: address });
      script.onload = () => resolve();
      script.onerror = () => {
        loading.delete(address);
        script.remove();
        // By this name, which Metro's own loader gives its error, a screen tells lost code from broken code.
        reject(Object.assign(new Error(`Loading ${address} failed`), { name: 'AsyncRequireError' }));
      };
      document.head.append(script);
    });
  loading.set(address, loaded);
  return loaded;
}

async function importPieces(moduleId: number) {
  const plan = (globalThis as { __pieces?: Plan }).__pieces;
  await Promise.all(plan?.piecesOf[moduleId]?.map((piece) => load(plan.addresses[piece])) ?? []);
  return (require as unknown as { importAll: (moduleId: number) => unknown }).importAll(moduleId);
}

module.exports = importPieces;
