import { useState } from 'react';
import { useLatestRequest } from '@/core/useLatestRequest';
import { useReloadOnChange } from '@/core/visibility';

/** The estate whose marker was tapped last. Its record is never that of another marker. */
export function useChosenEstate<House>(load: (houseId: string) => Promise<House | null | undefined>) {
  const request = useLatestRequest();
  const [chosen, setChosen] = useState<{ id: string; house?: House }>();
  // Another estate may be chosen until the answer comes; then it is dropped.
  useReloadOnChange(['estates'], () => {
    if (!chosen?.house) return;
    const { id } = chosen;
    return request.ask(
      () => load(id),
      (house) => house && setChosen({ id, house }),
    );
  });
  return {
    id: chosen?.id,
    /** Missing until it is loaded. */
    house: chosen?.house,
    /** `onLoaded` gets nothing when the estate can't be had; the next tap then asks again. */
    choose(id: string, onLoaded: (house?: House) => void) {
      if (id === chosen?.id && chosen.house) return onLoaded(chosen.house);
      setChosen({ id });
      request.ask(
        () => load(id),
        (answer) => {
          const house = answer ?? undefined;
          setChosen({ id, house });
          onLoaded(house);
        },
      );
    },
    forget() {
      request.drop();
      setChosen(undefined);
    },
  };
}
