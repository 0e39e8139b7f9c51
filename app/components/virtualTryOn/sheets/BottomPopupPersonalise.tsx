/*
 * Lets the shopper pick a child's age range from a scrolling row of chips, with arrows to step
 * through it. The chosen range belongs to the parent, while the target position and the scroll
 * offset live here. Arrows move the row without choosing anything.
 */
import { useState } from "react";
import { W } from "../../../theme/metrics";
import { Arrows, ChipRow, EDGE, GAP } from "../controls";
import { AGE_RANGES } from "../state/flows";
import { vtrConfig } from "../vtrConfig";
import { DarkPanel } from "./DarkPanel";

const CHIP = 120;
const LAST = AGE_RANGES.length - 1;
/**
 * Values count from 1 and positions from 0: pressing the third chip sends 3 to the parent and sets
 * position 2.
 */
const CHOICES = AGE_RANGES.map((label, at) => ({ label, value: String(at + 1) }));

type Props = {
  ageRange: number;
  renderSceneOnPersonaliseClick: (ageRange: number) => void;
  onCrossPress: () => void;
};

/** A child's age range. */
export function BottomPopupPersonalise({
  ageRange,
  renderSceneOnPersonaliseClick,
  onCrossPress,
}: Props) {
  const [position, setPosition] = useState(0);
  const [offset, setOffset] = useState(0);
  const showsFirst = offset <= EDGE;
  // Compares the right edge of the view with that of the last chip. With five ranges LAST is 4, so
  // that edge lies at EDGE + 4 * GAP + 600. CHIP must therefore match the width given to the row.
  const showsLast = !showsFirst && offset + W >= EDGE + LAST * (CHIP + GAP) + CHIP;
  return (
    <DarkPanel onCrossPress={onCrossPress}>
      <ChipRow
        title="Age range"
        isOnDark
        width={CHIP}
        choices={CHOICES}
        value={String(ageRange)}
        position={position}
        onScroll={setOffset}
        onChange={(value) => {
          setPosition(Number(value) - 1);
          renderSceneOnPersonaliseClick(Number(value));
        }}
      />
      <Arrows
        colors={[vtrConfig.white, "#000000"]}
        onBack={showsFirst ? undefined : () => setPosition(Math.max(0, position - 1))}
        onNext={showsLast ? undefined : () => setPosition(Math.min(LAST, position + 1))}
      />
    </DarkPanel>
  );
}
