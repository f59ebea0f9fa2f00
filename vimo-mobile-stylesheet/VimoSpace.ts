// The spacing scale: `VimoSpace.pt24` is { paddingTop: 24 }.
import { SpaceStyleMapper } from "./inner/SpaceStyleMapper";

const steps = [4, 8, 12, 16, 24, 32, 40, 48, 64] as const;

type Prefix = keyof typeof SpaceStyleMapper;
type SpaceKey = `${Prefix}${(typeof steps)[number]}`;
type Spacing = { readonly [Property in (typeof SpaceStyleMapper)[Prefix]]?: number };

export const VimoSpace = Object.fromEntries(
  Object.entries(SpaceStyleMapper).flatMap(([prefix, property]) =>
    steps.map((step) => [`${prefix}${step}`, { [property]: step }]),
  ),
) as Readonly<Record<SpaceKey, Spacing>>;
