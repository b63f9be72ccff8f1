import { useState } from 'react';
import { useLatestRequest } from '@/core/useLatestRequest';
import { useReloadOnChange } from '@/core/visibility';

/** The estate whose marker was tapped last. */
export function useChosenEstate<House>(load: (houseId: string) => Promise<House | null | undefined>) {
  const request = useLatestRequest();
  const [chosen, setChosen] = useState<{ id: string; house?: House }>();
  // Reloads the estate. If the user chooses another one meanwhile, the response is ignored.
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
    /** Undefined until loaded. */
    house: chosen?.house,
    /** `onLoaded` gets undefined if loading failed. Choosing the estate again retries. */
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
