/*
 * Registers the screens of two navigation stacks, one for checked and special baggage and one for
 * carry-on. Both spread the same options and then add a title of their own. The ids, screen names
 * and parameter types come from the routes module, which the functions that navigate here use as
 * well.
 */
import { createStack } from '@/core/navigation/createStack';
import { ManageBaggage } from './bags/ManageBaggage';
import { CarryOnDetailComponent } from './carry-on/CarryOnDetailComponent';
import { ManageCarryOn } from './carry-on/ManageCarryOn';
import { BaggageDetailComponent } from './detail/BaggageDetailComponent';
import type { BaggageParams, CarryOnParams } from './routes';
import {
  BKN_MANAGE_BAGGAGE_STACK_ID,
  BKN_MANAGE_CARRY_ON_STACK_ID,
  ManageBaggageBKNScreens,
  ManageCarryOnBKNScreens,
} from './routes';
import { SpecialBaggage } from './special-bags/SpecialBaggage';

/**
 * Created once at module level; a stack made during a render would be a new component type each
 * time, and its screens would lose their state.
 */
const Bags = createStack<BaggageParams>();
const CarryOn = createStack<CarryOnParams>();

/** Without the swipe back, which could not be held up to ask about unsaved changes. */
const options = { animation: 'slide_from_right', gestureEnabled: false, headerShown: false } as const;

/**
 * The stack starts at the screen listed first unless another is named. A screen's own options win
 * over screenOptions, so special baggage replaces the title while the detail page keeps it.
 */
export function ManageBaggageBKNStack() {
  return (
    <Bags.Navigator
      id={BKN_MANAGE_BAGGAGE_STACK_ID}
      screenOptions={{ ...options, title: 'BKN_MANAGE_BAGGAGE_TITLE' }}
    >
      <Bags.Screen name={ManageBaggageBKNScreens.MANAGE_BAGGAGE} component={ManageBaggage} />
      <Bags.Screen
        name={ManageBaggageBKNScreens.SPECIAL_BAGGAGE}
        component={SpecialBaggage}
        options={{ title: 'BKN_MANAGE_BAGGAGE_SPECIAL_BAGGAGE' }}
      />
      <Bags.Screen name={ManageBaggageBKNScreens.BAGGAGE_DETAIL} component={BaggageDetailComponent} />
    </Bags.Navigator>
  );
}

export function ManageCarryOnBKNStack() {
  return (
    <CarryOn.Navigator
      id={BKN_MANAGE_CARRY_ON_STACK_ID}
      screenOptions={{ ...options, title: 'BKN_MANAGE_CARRY_ON_TITLE' }}
    >
      <CarryOn.Screen name={ManageCarryOnBKNScreens.MANAGE_CARRY_ON} component={ManageCarryOn} />
      <CarryOn.Screen name={ManageCarryOnBKNScreens.CARRY_ON_DETAIL} component={CarryOnDetailComponent} />
    </CarryOn.Navigator>
  );
}
